using Skyline.Ai.Brains;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Skills.Combat;
using Skyline.Units.Presets;
using Skyline.World.Interaction;

namespace Skyline.Missions.Phases.Defence;

/// <summary>An ally who has to be kept alive while she works at a device.</summary>
public sealed record DefendUnitPhaseConfig : IPhaseConfig
{
    /// <summary>She walks to the device at once, without being asked.</summary>
    public bool SkipAcceptDialog { get; init; }

    /// <summary>Game seconds for which she has to be defended.</summary>
    public required float DefendDuration { get; init; }

    public required int DefendUnitHealth { get; init; }

    public required UnitPreset UnitToDefend { get; init; }

    /// <summary>Her portrait on the HUD.</summary>
    public required SpriteAssetId UnitSprite { get; init; }

    public required LocalizationId LocalizedUnitName { get; init; }

    /// <summary>A phrase that takes the percentage done.</summary>
    public required LocalizationId LocalizedProgressLabel { get; init; }

    /// <summary>Her weight when enemies choose a target.</summary>
    public float TargetAttractiveness { get; init; } = 2f;

    /// <summary>How enemies take turns against her; null for the default.</summary>
    public IBotsBrainConfig? TargetBrainConfig { get; init; }

    /// <summary>Where she waits.</summary>
    public required SpawnPointId DefentUnitInitialPosition { get; init; }

    /// <summary>Her idle actions, and the talk that starts the defence.</summary>
    public required UnitInteractionConfiguration InteractionBeginMission { get; init; }

    /// <summary>Metres from which the player can talk to her.</summary>
    public required float InteractionAreaRadius { get; init; }

    /// <summary>Where she works.</summary>
    public required SceneObject ObjectActionPosition { get; init; }

    /// <summary>The device that she faces; it is switched off when she is done.</summary>
    public required SceneObject ObjectActionLookTarget { get; init; }

    public required YlvraDecodingSkillModel YlvraDecodingSkill { get; init; }

    /// <summary>The talk after a won defence.</summary>
    public required UnitInteractionConfiguration InteractionCompleteMission { get; init; }
}
