namespace Skyline.App.Startup.States;

/// <summary>A startup state that takes a payload.</summary>
public interface IPayloadState<in TPayload> : IExitableState
{
    void Enter(TPayload payload);
}
