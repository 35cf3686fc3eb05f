namespace Skyline.Skills.Framework.States;

/// <inheritdoc cref="IPayloadState{T}"/>
public interface IPayloadState<in T1, in T2, in T3> : IExitableState
{
    void Enter(T1 first, T2 second, T3 third);
}
