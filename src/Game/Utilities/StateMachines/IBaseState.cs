namespace Skyline.Utilities.StateMachines;

/// <summary>What something does while it is in one state.</summary>
public interface IBaseState
{
    void Enter();

    void Exit();

    void OnUpdate();

    void OnFixedUpdate();
}
