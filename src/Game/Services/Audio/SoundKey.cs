namespace Skyline.Services.Audio;

/// <summary>Names a sound.</summary>
public sealed record SoundKey(string Key);
