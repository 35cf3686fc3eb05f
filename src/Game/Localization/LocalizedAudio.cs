using Skyline.Engine.Audio;

namespace Skyline.Localization;

/// <summary>A voice clip in all languages, falling back to English.</summary>
public sealed class LocalizedAudio
{
    /// <summary>Nothing reads it.</summary>
    public string Key { get; init; } = "empty";

    public SoundClip? EnglishAudioClip { get; init; }

    public IReadOnlyList<AudioValue> Clips { get; init; } = [];

    /// <summary>The clip for the current language.</summary>
    public SoundClip? Value => GetValueByLang(LanguageController.Language);

    public SoundClip? GetValueByLang(SystemLanguage language) => language == SystemLanguage.English
        ? EnglishAudioClip
        : Clips.FirstOrDefault(clip => clip.Language == language).Clip ?? EnglishAudioClip;
}
