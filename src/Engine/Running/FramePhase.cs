namespace Skyline.Engine.Running;

/// <summary>The moments of one frame, in their order. The five that begin with "Step" run once for each physics step.</summary>
public enum FramePhase
{
    Input,

    StepCallbacks,
    StepTicks,
    StepWaits,
    StepSimulation,
    StepContacts,

    PointerEvents,
    FrameCallbacks,
    FrameTicks,
    ClipEvents,
    FrameWaits,
    Samples,

    Poses,

    LateCallbacks,
    LateTicks,
    Cameras,
    AfterCameras,
    Layout,

    Drawing,
    EndOfFrame,
    Sweep,
}
