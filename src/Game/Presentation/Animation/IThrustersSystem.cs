using Skyline.Units;

namespace Skyline.Presentation.Animation;

/// <summary>The jets at the hands and feet of a hero who hovers.</summary>
public interface IThrustersSystem
{
    /// <summary>The strength of all four; each limb has its own factor on it.</summary>
    float Power { get; set; }

    float RightHand { get; set; }

    float LeftHand { get; set; }

    float RightFoot { get; set; }

    float LeftFoot { get; set; }

    void SetUnit(IUnit unit);
}
