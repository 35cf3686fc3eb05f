namespace Skyline.Utilities.StateMachines;

/// <summary>A conditional transition to a state.</summary>
public interface ITransition
{
    bool IsActive { get; }

    IBaseState To { get; }
}
