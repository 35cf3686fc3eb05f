namespace Skyline.Presentation.Effects;

/// <summary>Changes an effect with the power of what it shows.</summary>
public interface IEffectElementModificator
{
    /// <summary>From 0 to 1.</summary>
    void SetPower(float power);
}
