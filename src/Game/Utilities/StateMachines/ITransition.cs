namespace Skyline.Utilities.StateMachines;

/// <summary>A way into a state, open while its condition holds.</summary>
public interface ITransition
{
    bool IsActive { get; }

    IBaseState To { get; }
}
