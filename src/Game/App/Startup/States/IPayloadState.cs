namespace Skyline.App.Startup.States;

/// <summary>A state of the start that is told something by whoever enters it.</summary>
public interface IPayloadState<in TPayload> : IExitableState
{
    void Enter(TPayload payload);
}
