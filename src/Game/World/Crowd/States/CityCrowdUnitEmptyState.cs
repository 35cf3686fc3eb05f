namespace Skyline.World.Crowd.States;

/// <summary>Rests in the pool, or waits to be placed.</summary>
internal sealed class CityCrowdUnitEmptyState(CityCrowdUnitState state, CityCrowdUnitConfiguration configuration)
    : CityCrowdUnitAbstractState(state, configuration)
{
    public override void Enter()
    {
    }
}
