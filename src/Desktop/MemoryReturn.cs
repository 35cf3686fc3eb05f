using Skyline.Engine.Core;

/// <summary>Returns the memory used to build a scene before uploading its textures needs as much again, then that of the textures.</summary>
internal static class MemoryReturn
{
    public static void AfterEachLoad(Runtime runtime)
    {
        var (scene, rest) = (runtime.Scenes.Current, 0);
        runtime.On(FramePhase.Cameras, () =>
        {
            if (scene != runtime.Scenes.Current)
            {
                // The first frame uploads them.
                (scene, rest) = (runtime.Scenes.Current, 2);
            }

            if (rest > 0)
            {
                rest--;
                GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
            }
        });
    }
}
