using Skyline.Engine.Sound;

namespace Skyline.Services.Audio;

/// <summary>A piece of music and the name it is asked for by.</summary>
public sealed record MusicItem(string Name, SoundClip Clip);
