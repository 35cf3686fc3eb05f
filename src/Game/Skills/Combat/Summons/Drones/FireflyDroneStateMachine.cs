using Skyline.Utilities.StateMachines;

namespace Skyline.Skills.Combat.Summons.Drones;

/// <summary>The state machine of a drone.</summary>
public sealed class FireflyDroneStateMachine : StateMachine;
