namespace Skyline.World.Crowd.States;

/// <summary>Waves at the player and keeps facing him.</summary>
internal sealed class CityCrowdUnitGreetingState(CityCrowdUnitState state, CityCrowdUnitConfiguration configuration)
    : CityCrowdUnitAbstractState(state, configuration)
{
    private double _end;

    public override void Enter()
    {
        _end = Now + Configuration.GreetingDuration;
        Trigger(CityCrowdAnimatorHelper.Greeting);
    }

    public override void OnUpdate()
    {
        State.HasGreeted = Now >= _end;
        TurnTowards(State.Player.Body.Position);
    }
}
