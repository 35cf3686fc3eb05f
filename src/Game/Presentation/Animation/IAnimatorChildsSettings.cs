using Skyline.Units;

namespace Skyline.Presentation.Animation;

/// <summary>Something about a figure that clip events switch on and off.</summary>
public interface IAnimatorChildsSettings
{
    string EnableKey { get; }

    string DisableKey { get; }

    void Enable(IUnit? unit);

    void Disable(IUnit? unit);
}
