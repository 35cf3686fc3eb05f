using Skyline.Ai.Groups;

namespace Skyline.Ai.Brains;

/// <inheritdoc cref="IBotsBrainFactory"/>
public sealed class BotsBrainFactory(
    IBotsBrainConfigStorage configStorage, IBotGroupFactory groupFactory, IBotTargetsStorage targetsStorage) : IBotsBrainFactory
{
    public IBotsBrain Create() => new BotsBrain(configStorage, groupFactory, targetsStorage);
}
