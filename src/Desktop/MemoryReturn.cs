using Skyline.Engine.Core;

/// <summary>Returns the memory used to build a scene, before uploading its textures needs as much again.</summary>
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
