using System.Numerics;

namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>General tuning values.</summary>
public sealed class GameSettingsConfig
{
    /// <summary>Slow-motion duration in seconds for hits that don't specify one.</summary>
    public float SlowMotionDuration { get; set; }

    /// <summary>Position of the fixed joystick.</summary>
    public Vector2 JoystickPosition { get; set; }

    /// <summary>Seconds without a hit of the player's after which the last hit group's indicators come back.</summary>
    public float LastPunchTime { get; set; } = 5f;

    /// <summary>The level that a new game starts at.</summary>
    public int FirstCampaignLevel { get; set; } = 1;

    public bool IsEnemyOutlined { get; set; }

    // What follows changes nothing: there are no advertisements between missions, and nothing reads the last three.

    public int ShowInterstitialsOnLevel { get; set; }

    public bool ShowInterstitialsBeforeLevelCompletion { get; set; }

    public bool ShowInterstitialsWithoutPostBattleScreen { get; set; }

    public int ShowBannerOnLevel { get; set; }

    public float NextStageTriggerDistance { get; set; }

    public int LoyalPassConversionLevel { get; set; }
}
