using Skyline.Engine.Scenes;
using Skyline.Localization;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Units;

namespace Skyline.Ui.Hud;

/// <summary>Hides the delivery counter.</summary>
public readonly record struct ClearDeliveryProgressSignal;

/// <summary>Hides all mission indicators.</summary>
public readonly record struct ClearMissionIndicatorsSignal;

/// <summary>Ends a warning.</summary>
public readonly record struct HideAlertSignal(string Name);

/// <summary>Hides an interactable object's indicator, identified by its text.</summary>
public readonly record struct HideInteractableObjectHighlightSignal(string IndicatorId);

/// <summary>Hides a mission indicator, identified by its text.</summary>
public readonly record struct HideMissionIndicatorSignal(string IndicatorId);

/// <summary>Highlights the button that opens a district's progression.</summary>
public readonly record struct HighlightProgressionButtonSignal;

/// <summary>Fired when the hero's scan effect has ended.</summary>
public readonly record struct ScannerEffectEndedSignal;

/// <summary>Shows or hides the time that is left for a task.</summary>
public readonly record struct SetActiveTimerPopupSignal(bool State, float Duration);

/// <summary>Warns of something that the hero senses.</summary>
public readonly record struct ShowAlertSignal(string Name, SceneObject Target, IUnit? Unit);

/// <summary>Shows the combo count and the current damage bonus.</summary>
public readonly record struct ShowHitsDamageSignal(int CurrentItemIndex, int MaxItemsCount, float DamageMultiplier);

/// <summary>Shows an indicator on an interactable object.</summary>
public readonly record struct ShowInteractableObjectHighlightSignal(SceneObject Transform, string IndicatorId, IndicatorType IndicatorType);

/// <summary>Shows the name of the mission that begins.</summary>
public readonly record struct ShowMissionInJournalSignal(LocalizedFrase Name, float ShowDuration);

/// <summary>Shows the experience that a district has gained.</summary>
public readonly record struct ShowProgressionExperienceSignal;

/// <summary>Flashes the vignette.</summary>
public readonly record struct ShowVignetteSignal(VignetteBlinkConfig Config);

/// <summary>Updates the delivery counter.</summary>
public readonly record struct UpdateDeliveryProgressSignal(int CurrentItemIndex, int MaxItemsCount);

/// <summary>Shows what somebody says over the radio.</summary>
public readonly record struct WalkieTalkieMessageSignal(LocalizedFrase? Author, LocalizedFrase Message, float Duration);

/// <summary>Shows an indicator at a mission's next objective.</summary>
public readonly record struct ShowMissionIndicatorSignal(MissionType Type, SpawnPointId Point, IndicatorType IndicatorType)
{
    public ShowMissionIndicatorSignal(IMissionInfo missionInfo)
        : this(missionInfo.Type, missionInfo.MissionStartPoint, missionInfo.IndicatorType)
    {
    }
}
