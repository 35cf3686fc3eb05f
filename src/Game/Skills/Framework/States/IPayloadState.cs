namespace Skyline.Skills.Framework.States;

/// <summary>A state that is entered with arguments.</summary>
public interface IPayloadState<in T> : IExitableState
{
    void Enter(T payload);
}

/// <inheritdoc cref="IPayloadState{T}"/>
public interface IPayloadState<in T1, in T2> : IExitableState
{
    void Enter(T1 first, T2 second);
}

/// <inheritdoc cref="IPayloadState{T}"/>
public interface IPayloadState<in T1, in T2, in T3> : IExitableState
{
    void Enter(T1 first, T2 second, T3 third);
}
