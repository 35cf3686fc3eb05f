using Skyline.Units;
using Skyline.Utilities;

namespace Skyline.Ai.Brains;

/// <inheritdoc cref="IBotsBrainConfigStorage"/>
public sealed class BotsBrainConfigStorage(IBotsConfig defaults) : IBotsBrainConfigStorage
{
    private readonly Dictionary<IUnit, IBotsBrainConfig> _neutralConfigs = [];
    private IBotsBrainConfig? _playerConfig;

    public void SetConfigForTarget(IUnit target, IBotsBrainConfig? config)
    {
        if (IsPlayer(target))
        {
            _playerConfig = config;
        }
        else if (config is not null)
        {
            _neutralConfigs.Add(target, config);
        }
    }

    public IBotsBrainConfig GetTargetConfig(IUnit target) => IsPlayer(target)
        ? _playerConfig ?? defaults.PlayerTargetBrainConfig
        : _neutralConfigs.GetValueOrDefault(target, defaults.NeutralTargetBrainConfig);

    public void ResetConfig(IUnit target)
    {
        if (IsPlayer(target))
        {
            _playerConfig = null;
        }
        else
        {
            _neutralConfigs.Remove(target);
        }
    }

    private static bool IsPlayer(IUnit target) => UnitUtils.IsPlayer(AssertUtils.Required(target));
}
