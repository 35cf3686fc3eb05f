using System.Numerics;

namespace Skyline.Services.Audio;

/// <summary>Static entry point for playing sounds; silent without a sounds manager.</summary>
public static class GlobalAudioPlayer
{
    public static void PlaySFX(string? key)
    {
        if (!string.IsNullOrEmpty(key))
        {
            SoundsManager.Instance?.Play(key);
        }
    }

    public static void PlaySFX(SoundKey? key) => PlaySFX(key?.Key);

    public static void PlaySFXAtPosition(string? key, Vector3 position)
    {
        if (!string.IsNullOrEmpty(key))
        {
            SoundsManager.Instance?.Play(key, position);
        }
    }

    public static void PlaySFXAtPosition(SoundKey? key, Vector3 position) => PlaySFXAtPosition(key?.Key, position);
}
