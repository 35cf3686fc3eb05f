using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Engine.Tests.Animation;

public sealed class ClipLibraryTests
{
    /// <summary>Cutscenes are prepared in the background while the game begins one.</summary>
    [Fact]
    public void Threads_that_ask_at_the_same_time_share_each_clip()
    {
        var library = new ClipLibrary();
        var plans = Enumerable.Range(0, 2000).Select(static number => new KeyframeClip($"{number}", 0f) { Keys = [new(0f)] }).ToArray();
        var found = new SkeletalClip[8][];
        Parallel.For(0, found.Length, thread => found[thread] = Array.ConvertAll(plans, plan => library[plan]));
        Assert.All(found, clips => Assert.Equal(found[0], clips));
    }
}
