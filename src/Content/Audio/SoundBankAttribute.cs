namespace Skyline.Content.Audio;

/// <summary>Marks a static class whose public <see cref="SoundDefinition"/> fields go into the <see cref="SoundCatalogue"/>.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class SoundBankAttribute : Attribute;
