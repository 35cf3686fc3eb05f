using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Engine.Core.Injection;

/// <summary>Ticks services every frame and physics step. An exception aborts only that service's call.</summary>
internal sealed class ServiceTicks
{
    private bool _isStopped;

    public ServiceTicks(Runtime runtime, ITick[] frame, ILateTick[] late, IAfterCamerasTick[] afterCameras, IFixedTick[] step)
    {
        runtime.On(FramePhase.StepTicks, () => Call(step, static s => s.FixedTick()));
        runtime.On(FramePhase.FrameTicks, () => Call(frame, static s => s.Tick()));
        runtime.On(FramePhase.LateTicks, () => Call(late, static s => s.LateTick()));
        runtime.On(FramePhase.AfterCameras, () => Call(afterCameras, static s => s.AfterCamerasTick()));
    }

    public void Stop() => _isStopped = true;

    private void Call<T>(T[] services, Action<T> tick) where T : class
    {
        foreach (var service in services)
        {
            if (_isStopped)
            {
                return;
            }

            try
            {
                tick(service);
            }
            catch (Exception error)
            {
                Log.Error(service.GetType().Name, error);
            }
        }
    }
}
