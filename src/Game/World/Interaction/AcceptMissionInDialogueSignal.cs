namespace Skyline.World.Interaction;

/// <summary>The player has accepted a task that is offered in a dialogue within a mission.</summary>
public readonly record struct AcceptMissionInDialogueSignal;
