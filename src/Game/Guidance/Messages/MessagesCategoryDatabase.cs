using System.Collections.ObjectModel;

namespace Skyline.Guidance.Messages;

/// <summary>All categories of radio messages.</summary>
public sealed class MessagesCategoryDatabase : Collection<MessageCategoryData>;
