/*
 * Wraps a scene's text; the parameterless constructor yields an empty text, not null.
 */
namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Names a scene.</summary>
public sealed class SceneId(string? text) : TextId<SceneId>(text)
{
    public SceneId() : this("")
    {
    }

    public static explicit operator SceneId(string? text) => new(text);
}
