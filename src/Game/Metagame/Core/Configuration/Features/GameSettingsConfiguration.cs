using System.Numerics;

namespace Skyline.Metagame.Core.Configuration.Features;

/// <inheritdoc cref="IGameSettingsConfiguration"/>
public sealed class GameSettingsConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IGameSettingsConfiguration
{
    public float SlowMotionDuration => Settings.SlowMotionDuration;

    public int ShowInterstitialsOnLevel => Settings.ShowInterstitialsOnLevel;

    public bool ShowInterstitialsBeforeLevelCompletion => Settings.ShowInterstitialsBeforeLevelCompletion;

    public bool ShowInterstitialsWithoutPostBattleScreen => Settings.ShowInterstitialsWithoutPostBattleScreen;

    public float NextStageTriggerDistance => Settings.NextStageTriggerDistance;

    public int LoyalPassConversionLevel => Settings.LoyalPassConversionLevel;

    public Vector2 JoystickPosition
    {
        get => Settings.JoystickPosition;
        set => Settings.JoystickPosition = value;
    }

    public float LastPunchTime => Settings.LastPunchTime;

    public int FirstCampaignLevel => Settings.FirstCampaignLevel;

    public bool IsEnemyOutlined => Settings.IsEnemyOutlined;

    private GameSettingsConfig Settings => Config.GameSettings;
}
