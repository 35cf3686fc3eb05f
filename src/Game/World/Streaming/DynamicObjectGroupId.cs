using Skyline.Metagame.Core.Identifiers;

namespace Skyline.World.Streaming;

/// <summary>Names a group of streamed objects, such as the cars.</summary>
public sealed class DynamicObjectGroupId(string? text = "") : TextId<DynamicObjectGroupId>(text)
{
    public static explicit operator DynamicObjectGroupId(string? text) => new(text);
}
