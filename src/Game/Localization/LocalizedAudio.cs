using Skyline.Engine.Sound;

namespace Skyline.Localization;

/// <summary>Spoken words in all languages; English stands in for what is missing.</summary>
public sealed class LocalizedAudio
{
    public string Key { get; init; } = "empty";

    public SoundClip? EnglishAudioClip { get; init; }

    public IReadOnlyList<AudioValue> Clips { get; init; } = [];

    /// <summary>The words in the player's language.</summary>
    public SoundClip? Value => GetValueByLang(LanguageController.Language);

    public SoundClip? GetValueByLang(SystemLanguage language) => language == SystemLanguage.English
        ? EnglishAudioClip
        : Clips.FirstOrDefault(clip => clip.Language == language).Clip ?? EnglishAudioClip;
}
