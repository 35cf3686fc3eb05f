namespace Skyline.Presentation.Webs;

/// <summary>How a strand comes and how it goes.</summary>
public sealed record MathWebConfig(IMathWebData Spawn, IMathWebData Destroy);
