/// <summary>A friend from the social network, and how far they have come in the game.</summary>
public readonly record struct FacbeookFriend(
    string userid, string name, int level = 0, int score = 0, int stars = 0, int achievements = 0,
    Sprite? picture = null, bool pictureLoaded = false);
