namespace Skyline.Engine.Core;

/// <summary>The phases of a frame, in order. Those that begin with "Step" run once per physics step.</summary>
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

    Rendering,
    EndOfFrame,
    Cleanup,
}
