namespace Skyline.Services.Audio;

/// <summary>All sounds that are played by their key.</summary>
public sealed class SoundsDatabase
{
    public required IReadOnlyList<SoundSettings> Sounds { get; init; }
}
