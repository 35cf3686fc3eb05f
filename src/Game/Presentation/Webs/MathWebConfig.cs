namespace Skyline.Presentation.Webs;

/// <summary>The appear and disappear phases of a strand.</summary>
public sealed record MathWebConfig(IMathWebData Spawn, IMathWebData Destroy);
