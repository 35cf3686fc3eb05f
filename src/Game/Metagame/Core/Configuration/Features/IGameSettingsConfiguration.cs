using System.Numerics;

namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>Reads the general tuning values.</summary>
public interface IGameSettingsConfiguration
{
    float SlowMotionDuration { get; }

    int ShowInterstitialsOnLevel { get; }

    bool ShowInterstitialsBeforeLevelCompletion { get; }

    bool ShowInterstitialsWithoutPostBattleScreen { get; }

    /// <summary>Nothing reads it.</summary>
    float NextStageTriggerDistance { get; }

    int LoyalPassConversionLevel { get; }

    /// <summary>Setting it changes the current document for the rest of the run.</summary>
    Vector2 JoystickPosition { get; set; }

    float LastPunchTime { get; }

    int FirstCampaignLevel { get; }

    bool IsEnemyOutlined { get; }
}
