namespace Skyline.Presentation.Webs;

/// <summary>What a web strand is doing.</summary>
public enum WebState
{
    None,
    Spawn,
    Destroy,
    Spawned,
}
