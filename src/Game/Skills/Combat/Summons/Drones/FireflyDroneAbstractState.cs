using Skyline.Engine.Core;
using Skyline.Utilities.StateMachines;

namespace Skyline.Skills.Combat.Summons.Drones;

/// <summary>Base of a drone's states.</summary>
public abstract class FireflyDroneAbstractState(FireflyDroneState state, FireflyDroneModel model) : IBaseState
{
    protected FireflyDroneState State { get; } = state;

    protected FireflyDroneModel Model { get; } = model;

    protected static double Now => Runtime.Current.Clock.GameTime;

    public virtual void Enter()
    {
    }

    public void Exit()
    {
    }

    public virtual void OnUpdate()
    {
    }

    public void OnFixedUpdate()
    {
    }
}
