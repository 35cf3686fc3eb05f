namespace Skyline.Utilities.StateMachines;

/// <summary>A state of a state machine.</summary>
public interface IBaseState
{
    void Enter();

    void Exit();

    void OnUpdate();

    void OnFixedUpdate();
}
