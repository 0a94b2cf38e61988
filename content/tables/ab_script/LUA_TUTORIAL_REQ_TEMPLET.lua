-- Where each tutorial is offered. Of those that are due at one point, the first plays.
m_TutorialReqTable = {}
