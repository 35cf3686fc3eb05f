using Skyline.Units;

namespace Skyline.Presentation.Animation;

/// <summary>A part of a model that animation events toggle.</summary>
public interface IAnimatorChildsSettings
{
    string EnableKey { get; }

    string DisableKey { get; }

    void Enable(IUnit? unit);

    void Disable(IUnit? unit);
}
