using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Ai;

/// <summary>Identifies the brain that coordinates enemy attacks.</summary>
public sealed class BotsBrainId(string? text) : TextId<BotsBrainId>(text)
{
    public static explicit operator BotsBrainId(string? text) => new(text);
}
