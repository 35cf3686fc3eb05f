namespace Skyline.Ai.Brains;

/// <summary>The brains of the running fights, by id.</summary>
public interface IBotsBrainProvider
{
    void Add(IBotsBrain brain);

    /// <summary>Throws for an unknown id.</summary>
    IBotsBrain Get(BotsBrainId id);

    /// <summary>Stops and removes the brain, if it is known.</summary>
    void Remove(BotsBrainId id);
}
