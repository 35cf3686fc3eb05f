using Skyline.Engine.Audio;

namespace Skyline.Services.Audio;

/// <summary>A named music track.</summary>
public sealed record MusicItem(string Name, SoundClip Clip);
