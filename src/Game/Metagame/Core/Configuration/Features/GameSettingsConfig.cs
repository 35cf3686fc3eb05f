using System.Numerics;

namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>General tuning values.</summary>
public sealed class GameSettingsConfig
{
    /// <summary>Slow-motion duration in seconds for hits that don't specify one.</summary>
    public float SlowMotionDuration { get; set; }

    /// <summary>Changes nothing: there are no advertisements between missions.</summary>
    public int ShowInterstitialsOnLevel { get; set; }

    /// <summary>Changes nothing.</summary>
    public int ShowBannerOnLevel { get; set; }

    /// <summary>Changes nothing.</summary>
    public float NextStageTriggerDistance { get; set; }

    /// <summary>Changes nothing: there are no advertisements between missions.</summary>
    public bool ShowInterstitialsBeforeLevelCompletion { get; set; }

    /// <summary>Changes nothing: there are no advertisements between missions.</summary>
    public bool ShowInterstitialsWithoutPostBattleScreen { get; set; }

    /// <summary>Changes nothing.</summary>
    public int LoyalPassConversionLevel { get; set; }

    /// <summary>Position of the fixed joystick.</summary>
    public Vector2 JoystickPosition { get; set; }

    /// <summary>Seconds without a hit of the player's after which the last hit group's indicators come back.</summary>
    public float LastPunchTime { get; set; } = 5f;

    /// <summary>The level that a new game starts at.</summary>
    public int FirstCampaignLevel { get; set; } = 1;

    public bool IsEnemyOutlined { get; set; }
}
