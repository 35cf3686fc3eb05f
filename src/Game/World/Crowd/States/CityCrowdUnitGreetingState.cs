namespace Skyline.World.Crowd.States;

/// <summary>Waves at the player and keeps facing him.</summary>
internal sealed class CityCrowdUnitGreetingState(CityCrowdUnitState state, CityCrowdUnitConfiguration configuration)
    : CityCrowdUnitAbstractState(state, configuration)
{
    public override void Enter() => Trigger(CityCrowdAnimatorHelper.Greeting);

    public override void OnUpdate() => TurnTowards(State.Player.Body.Position);
}
