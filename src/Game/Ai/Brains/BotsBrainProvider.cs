namespace Skyline.Ai.Brains;

/// <inheritdoc cref="IBotsBrainProvider"/>
public sealed class BotsBrainProvider : IBotsBrainProvider
{
    private readonly Dictionary<BotsBrainId, IBotsBrain> _brains = [];

    public void Add(IBotsBrain brain) => _brains.TryAdd(brain.Id, brain);

    public IBotsBrain Get(BotsBrainId id) =>
        _brains.GetValueOrDefault(id) ?? throw new InvalidOperationException($"Can't get bots brain with id {id}");

    public void Remove(BotsBrainId id)
    {
        // Stopped first: bots look their brain up here to return their tokens.
        _brains.GetValueOrDefault(id)?.SetPlay(false);
        _brains.Remove(id);
    }
}
