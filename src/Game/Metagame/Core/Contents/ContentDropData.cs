namespace Skyline.Metagame.Core.Contents;

/// <summary>One entry of a weighted drop list.</summary>
public sealed class ContentDropData(int weight, IContent content)
{
    public int Weight { get; private set; } = weight;

    public IContent Content { get; private set; } = content;
}
