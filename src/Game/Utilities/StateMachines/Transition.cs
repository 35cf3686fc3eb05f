namespace Skyline.Utilities.StateMachines;

/// <summary>A transition whose condition is a function, asked anew each time.</summary>
public sealed class Transition(IBaseState to, Func<bool> isActive) : ITransition
{
    public bool IsActive => isActive();

    public IBaseState To { get; } = to;
}
