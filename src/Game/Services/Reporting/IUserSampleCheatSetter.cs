using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Services.Reporting;

/// <summary>Lets the debug panel choose the installation's group.</summary>
public interface IUserSampleCheatSetter
{
    void Set(UserSampleId userSampleId);
}
