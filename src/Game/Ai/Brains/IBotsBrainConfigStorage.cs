using Skyline.Units;

namespace Skyline.Ai.Brains;

/// <summary>The brain configuration of each target: a phase's override, or else the default.</summary>
public interface IBotsBrainConfigStorage
{
    /// <summary>A neutral target must be reset before it gets another configuration.</summary>
    void SetConfigForTarget(IUnit target, IBotsBrainConfig? config);

    IBotsBrainConfig GetTargetConfig(IUnit target);

    void ResetConfig(IUnit target);
}
