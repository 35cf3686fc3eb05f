namespace Skyline.Metagame.Core.Services;

/// <summary>Named boolean tags that segment players in analytics.</summary>
public interface IPlayerTagsService
{
    string[] GetAllActiveTags();

    /// <summary>Whether a tag that exists is on.</summary>
    bool IsTagActive(string key);

    /// <summary>Whether there is such a tag, on or off.</summary>
    bool IsTagExist(string key);

    void SetTagActive(string key, bool value);
}
