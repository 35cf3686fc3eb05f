namespace Skyline.Skills.Framework.States;

/// <summary>Makes the states of one unit's skills.</summary>
public interface ISkillStatesFactory
{
    TState GetState<TState>() where TState : IExitableState;
}
