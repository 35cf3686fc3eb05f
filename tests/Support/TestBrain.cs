using Skyline.Ai.Brains;

namespace Skyline.TestSupport;

/// <summary>Starts a bots brain as a wave phase would.</summary>
public static class TestBrain
{
    public static IBotsBrain Start(IBotsBrainFactory factory, IBotsBrainProvider provider)
    {
        var brain = factory.Create();
        provider.Add(brain);
        brain.SetPlay(true);
        return brain;
    }
}
