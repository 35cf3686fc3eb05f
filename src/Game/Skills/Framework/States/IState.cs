namespace Skyline.Skills.Framework.States;

/// <summary>A state that starts without more.</summary>
public interface IState : IExitableState
{
    void Enter();
}
