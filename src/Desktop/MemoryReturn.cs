using Skyline.Engine.Core;

/// <summary>Gives back the memory that the building of a scene has used, before its pictures need as much again to be drawn.</summary>
internal static class MemoryReturn
{
    public static void AfterEachLoad(Runtime runtime)
    {
        var scene = runtime.Scenes.Current;
        runtime.On(FramePhase.Cameras, () =>
        {
            if (scene != runtime.Scenes.Current)
            {
                scene = runtime.Scenes.Current;
                GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
            }
        });
    }
}
