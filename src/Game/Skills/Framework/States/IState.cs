namespace Skyline.Skills.Framework.States;

/// <summary>A state that is entered without arguments.</summary>
public interface IState : IExitableState
{
    void Enter();
}
