using Skyline.Engine.Core;

/// <summary>Frees what building a scene took before its textures are uploaded, which takes as much again; then frees theirs.</summary>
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
                scene = runtime.Scenes.Current;
                rest = 2;
            }

            if (rest > 0)
            {
                rest--;
                GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
            }
        });
    }
}
