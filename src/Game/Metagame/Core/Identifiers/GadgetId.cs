/*
 * Wraps a gadget's name, which an explicit cast also reuses as the id of a sprite.
 */
namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names a gadget.</summary>
public sealed class GadgetId(string? text) : TextId<GadgetId>(text)
{
    public static explicit operator GadgetId(string? text) => new(text);

    public static explicit operator SpriteAssetId(GadgetId? id) => new(id);
}
