using Skyline.Ui.Hud;
using Skyline.Units.Presets;
using Skyline.World.Interaction;

namespace Skyline.Missions.Phases.Dialogue;

/// <summary>Somebody whom the player has to talk to.</summary>
public sealed record AcceptDialogPhaseConfig : IPhaseConfig
{
    /// <summary>Whether the conversation starts by itself instead of waiting for the player to walk up.</summary>
    public bool AutoStartDialogue { get; init; }

    /// <summary>Whether any finished conversation ends the phase, also one in which nothing was accepted.</summary>
    public bool CompleteOnDialogueFinish { get; init; }

    public required UnitPreset DialogueUnit { get; init; }

    public required SpawnPointId UnitPosition { get; init; }

    public required UnitInteractionConfiguration Interaction { get; init; }

    /// <summary>What the unit does once the phase is over.</summary>
    public UnitInteractionConfiguration? ExitPhaseInteraction { get; init; }

    /// <summary>Metres within which the player can start the conversation.</summary>
    public float InteractionAreaRadius { get; init; } = 3f;

    public IndicatorType IndicatorType { get; init; } = IndicatorType.ObjectOfInterest;
}
